namespace Brevonet;

/// <summary>Each type has its own folder below "effect/".</summary>
public enum EffectKind
{
    UI,
    Fly,
    Line,
    Scene,
}
