namespace Brevonet;

public enum EffectKind
{
    // Each is also the name of a folder below "effect/".
    UI,
    Fly,
    Line,
    Scene,
}
