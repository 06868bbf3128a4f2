namespace Brevonet;

/// <summary>An element that depends on the language.</summary>
public interface IUILang
{
    /// <summary>The id in the language tables.</summary>
    string Key { get; set; }

    string Value { get; set; }

    /// <summary>Called after the language has changed.</summary>
    void Refresh();
}
