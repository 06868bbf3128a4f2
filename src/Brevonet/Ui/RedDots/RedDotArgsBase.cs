namespace Brevonet;

/// <summary>Optional data for the triggers of a red dot.</summary>
public class RedDotArgsBase;
