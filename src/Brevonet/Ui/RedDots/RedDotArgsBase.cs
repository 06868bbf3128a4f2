namespace Brevonet;

public class RedDotArgsBase; // optional data for the triggers
