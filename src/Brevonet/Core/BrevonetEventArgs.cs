namespace Brevonet;

/// <summary>Arguments of an event, reusable after <see cref="Clear"/>.</summary>
public abstract class BrevonetEventArgs : EventArgs, IReference
{
    public abstract void Clear();
}
