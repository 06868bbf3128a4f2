namespace Brevonet;

public sealed class TMPLangText : UILangText; // all texts support markup, so there is no difference
