namespace Brevonet;

public interface IUILang
{
    string Key { get; set; } // the id in the language tables
    string Value { get; set; }

    void Refresh(); // after the language has changed
}
