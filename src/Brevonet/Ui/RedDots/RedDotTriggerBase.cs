namespace Brevonet;

/// <summary>Tells whether there is something new. Subclasses carry a <see cref="RedDotTriggerAttribute"/>.</summary>
public abstract class RedDotTriggerBase
{
    public virtual bool ShowRedDot(RedDotArgsBase? args) => false;
}
