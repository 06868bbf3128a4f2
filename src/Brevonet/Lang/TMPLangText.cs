namespace Brevonet;

/// <summary>As <see cref="UILangText"/>: all texts know markup.</summary>
public sealed class TMPLangText : UILangText;
