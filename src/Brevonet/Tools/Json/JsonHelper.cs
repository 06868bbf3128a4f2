using System.Globalization;
using System.Text;

namespace Brevonet;

/// <summary>Parses JSON and accepts common mistakes in handwritten files: names without quotes, extra commas, missing brackets at the end.</summary>
internal sealed class JsonHelper(string text)
{
    private const char End = '\0';

    // Far more than any record needs. Each level uses stack space.
    private const int MostLevels = 100;

    private int _next;
    private char _current;
    private int _levels;
    private bool _isCutOff;

    public static JsonData? GetJsonData(string text) => new JsonHelper(text).Read();

    public static JsonData? GetWhole(string text)
    {
        var reader = new JsonHelper(text);
        var result = reader.Read();
        return reader._isCutOff ? null : result; // like a file that was only partly written
    }

    private JsonData? Read() => NextSignificantChar() switch
    {
        '{' => ReadObject(),
        '[' => ReadArray(),
        _ => null,
    };

    private char NextChar()
    {
        do
            _current = _next < text.Length ? text[_next++] : End;
        while (_current is '\r' or '\n');
        _isCutOff |= _current == End;
        return _current;
    }

    // Editors may indent with tabs. A text that begins with one stays invalid.
    private char NextSignificantChar()
    {
        while (NextChar() == ' ' || (_current == '\t' && _levels > 0)) { }
        return _current;
    }

    private JsonData ReadObject()
    {
        var result = new JsonData(DataType.OBJECT);
        GoDown();
        NextSignificantChar();
        while (_current != '}' && _current != End)
        {
            if (_current != ',')
            {
                if (ReadKey() is not { } key)
                    break;
                result.SetValue(key, ReadValue());
            }
            NextSignificantChar();
        }
        _levels--;
        return result;
    }

    private void GoDown()
    {
        if (++_levels > MostLevels)
            throw new FormatException($"The text has more than {MostLevels} levels.");
    }

    // Returns null if there is no key. A quoted key may contain anything and may be empty.
    private string? ReadKey()
    {
        if (_current == '"')
        {
            var key = ReadString();
            while (NextChar() is not (':' or '}' or End)) { }
            return key;
        }

        var name = new StringBuilder();
        for (; _current is not (':' or '}' or End); NextChar())
            if (_current is not ('"' or '{'))
                name.Append(_current);
        return name.ToString().Trim() is { Length: > 0 } found ? found : null;
    }

    private JsonData? ReadValue() => NextSignificantChar() switch
    {
        '{' => ReadObject(),
        '[' => ReadArray(),
        _ => ReadScalar(),
    };

    private JsonData ReadArray()
    {
        var elements = new List<JsonData>();
        GoDown();
        while (NextSignificantChar() is not (']' or '}' or End))
        {
            var element = _current switch
            {
                ',' => null,
                '{' => ReadObject(),
                '[' => ReadArray(),
                _ => ReadScalar(),
            };
            if (element is not null)
                elements.Add(element);
        }
        // The array is not closed; this brace belongs to the object around it.
        if (_current == '}')
            _next--;
        _levels--;

        var result = new JsonData();
        result.SetValue(elements);
        return result;
    }

    private JsonData? ReadScalar()
    {
        if (_current == '"')
            return JsonData.Of(ReadString());
        if (_current is '}' or ']')
        {
            _next--;
            return null;
        }

        var word = ReadWord();
        return char.ToLowerInvariant(word[0]) switch
        {
            'n' => null,
            't' or 'f' => JsonData.Of(word.Trim().Equals("true", StringComparison.OrdinalIgnoreCase)),
            _ => JsonData.Number(word.Trim()),
        };
    }

    // Reads up to the next separator. Closing brackets are left for the caller.
    private string ReadWord()
    {
        var word = new StringBuilder().Append(_current);
        while (NextChar() is not ('"' or ',' or '}' or ']' or End))
            word.Append(_current);
        if (_current is '}' or ']')
            _next--;
        return word.ToString();
    }

    private string ReadString()
    {
        var result = new StringBuilder();
        while (NextChar() is not ('"' or End))
            result.Append(_current == '\\' ? ReadEscape() : _current);
        return result.ToString();
    }

    // Before any other character the backslash is literal, because older files were written without escapes.
    private char ReadEscape()
    {
        switch (_next < text.Length ? text[_next] : End)
        {
            case '"' or '\\' or '/':
                return text[_next++];
            case 'n':
                _next++;
                return '\n';
            case 'r':
                _next++;
                return '\r';
            case 't':
                _next++;
                return '\t';
            case 'b':
                _next++;
                return '\b';
            case 'f':
                _next++;
                return '\f';
            case 'u' when _next + 5 <= text.Length && ushort.TryParse(text.AsSpan(_next + 1, 4), NumberStyles.AllowHexSpecifier, null, out var code):
                _next += 5;
                return (char)code;
            default:
                return '\\';
        }
    }
}
