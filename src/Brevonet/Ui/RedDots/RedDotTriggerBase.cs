namespace Brevonet;

/// <summary>Decides whether a red dot is shown. Subclasses need a <see cref="RedDotTriggerAttribute"/>.</summary>
public abstract class RedDotTriggerBase
{
    public virtual bool ShowRedDot(RedDotArgsBase? args) => false;
}
