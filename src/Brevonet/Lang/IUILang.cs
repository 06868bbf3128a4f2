namespace Brevonet;

/// <summary>Something that looks different in another language.</summary>
public interface IUILang
{
    /// <summary>The id in the language tables.</summary>
    string Key { get; set; }

    /// <summary>What is shown now.</summary>
    string Value { get; set; }

    /// <summary>Called when the language has changed.</summary>
    void Refresh();
}
