#include "dialogs/hints.h"

#include "engine/engine.h"

// What to do next, from the first step of the game to the last. Each is also the flag that its room sets when
// it is done; some are passed over once another one is. Hint number n is drawn on frame n of its window.
namespace {
struct Hint {
    const char* name;
    const char* unless = "";
};
constexpr Hint hints[] = {
    {"HINT_APAGA_FOSFORO"},
    {"HINT_PONE_SEMILLA"},
    {"HINT_LLENA_JARRA"},
    {"HINT_RIEGA_SEMILLA"},
    {"HINT_ENTRA_SONIC"},
    {"HINT_DERROTA_SONIC"},
    {"HINT_HABLA_ASH"},
    {"HINT_LLENA_JARRA2"},
    {"HINT_ECHA_AGUA"},
    {"HINT_PONE_PARARRAYOS"},
    {"HINT_DERROTA_PIKACHU"},
    {"HINT_ATRAPA_PIKACHU"},
    {"HINT_ENTREGA_PIKACHU"},
    {"HINT_HABLA_MOUSE"},
    {"HINT_ENTREGA_CUADRO"},
    {"HINT_JUNTA_PINCEL"},
    {"HINT_PINTA_BOMBA", "HINT_PRENDE_BOMBA"},
    {"HINT_PINTA_BOMBA2", "HINT_PINTA_BOMBA"},
    {"HINT_PRENDE_FOSFORO"},
    {"HINT_PRENDE_BOMBA"},
    {"HINT_DERROTA_JACK"},
    {"HINT_MUEVE_PALANCA"},
    {"HINT_JALA_MUNECO"},
    {"HINT_AGARRA_TIJERAS"},
    {"HINT_CORTA_MUNECO"},
    {"HINT_HABLA_SALLY"},
    {"HINT_ENTREGA_MUNECO"},
    {"HINT_TOCA_OCARINA"},
    {"HINT_DERROTA_EYELESS"},
    {"HINT_MIRA_VENTANA"},
    {"HINT_DESCONECTA_ASPIRADORA"},
    {"HINT_HABLA_DOCTOR"},
    {"HINT_PONE_CASITA"},
    {"HINT_LIBERA_RATON"},
    {"HINT_DERROTA_HEROBRINE"},
    {"HINT_PONE_LUPA"},
    {"HINT_AGRANDA_LUPA"},
    {"HINT_ENCOGE_ARBOL"},
    {"HINT_HABLA_NEGOCIOS"},
    {"HINT_ENTREGA_ANILLOS"},
    {"HINT_PONE_ASPIRADORA"},
    {"HINT_ACOMODA_TROMPA", "HINT_CONECTA_ASPIRADORA"},
    {"HINT_ACOMODA_TROMPA2", "HINT_ACOMODA_TROMPA"},
    {"HINT_CONECTA_ASPIRADORA"},
    {"HINT_LANZA_ANILLO"},
    {"HINT_DERROTA_RAKE"},
    {"HINT_PONE_REFLECTOR"},
    {"HINT_BATERIA_REFLECTOR"},
    {"HINT_CONECTA_REFLECTOR"},
    {"HINT_MUEVE_REFLECTOR"},
    {"HINT_AGARRA_NOTA_LAVENDER"},
    {"HINT_MUEVE_REFLECTOR_2"},
    {"HINT_CONECTA_COMPUTADORA"},
    {"HINT_PONE_VIRUS"},
    {"HINT_PIDE_HAMSTER"},
    {"HINT_CONSIGUE_ANTIVIRUS"},
    {"HINT_PONE_ANTIVIRUS"},
    {"HINT_PONE_DISKETTE"},
    {"HINT_MIRA_CLAVE"},
    {"HINT_INGRESA_CLAVE"},
    {"HINT_PONE_MASCARA", "HINT_PONE_MASCARA_2"},
    {"HINT_PONE_MESA"},
    {"HINT_PONE_ESPEJO"},
    {"HINT_ENTREGA_MASCARA", "HINT_PONE_MASCARA_2"},
    {"HINT_ENTREGA_MASCARA_2", "HINT_PONE_MASCARA"},
    {"HINT_QUITA_MAJORA", "HINT_PONE_MASCARA_2"},
    {"HINT_QUITA_MAJORA_2", "HINT_PONE_MASCARA"},
    {"HINT_PONE_MAJORA"},
    {"HINT_COME_ESPINACA"},
    {"HINT_SACA_ESPADA"},
    {"HINT_PUSO_TAILS"},
    {"HINT_MIRA_TAILS"},
    {"HINT_CONTROLA_TAILS"},
    {"HINT_AGUA_BENDITA"},
    {"HINT_PIERDE_ZALGO"},
    {"HINT_CONSIGUE_NOMBRE"},
    {"HINT_DA_NOMBRE"},
    {"HINT_DERROTA_ZALGO"},
    {"HINT_GANO_8_NOTAS"},
};

}  // namespace

void AddHints(Engine& engine) {
    for (const Hint& hint : hints) engine.hints.AddHint(hint.name, hint.unless);
}
