namespace Brevonet;

public sealed record UpdateData(string actionName, string handle);
