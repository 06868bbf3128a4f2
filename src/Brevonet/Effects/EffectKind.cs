namespace Brevonet;

/// <summary>Each kind has a folder of its own below "effect/".</summary>
public enum EffectKind
{
    UI,
    Fly,
    Line,
    Scene,
}
