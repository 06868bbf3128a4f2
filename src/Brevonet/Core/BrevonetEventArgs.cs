/*
 * Makes event arguments usable as IReference; concrete subclasses must implement Clear.
 */
namespace Brevonet;

public abstract class BrevonetEventArgs : EventArgs, IReference
{
    public abstract void Clear();
}
