namespace Brevonet;

/// <summary>Event arguments that can be reused after <see cref="Clear"/>.</summary>
public abstract class BrevonetEventArgs : EventArgs, IReference
{
    public abstract void Clear();
}
