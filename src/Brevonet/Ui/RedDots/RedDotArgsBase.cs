namespace Brevonet;

/// <summary>What a notification may tell the triggers.</summary>
public class RedDotArgsBase;
