namespace Brevonet;

/// <summary>The same as <see cref="UILangText"/>, because all texts support markup.</summary>
public sealed class TMPLangText : UILangText;
