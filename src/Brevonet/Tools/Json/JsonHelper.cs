using System.Globalization;
using System.Text;

namespace Brevonet;

/// <summary>
/// Reads a JSON text, and forgives much that people write by hand: names without quotes, a comma too many, a missing bracket at the end.
/// It throws a <see cref="FormatException"/> for a number that is none, and for a text with too many levels.
/// </summary>
internal sealed class JsonHelper(string text)
{
    private const char End = '\0';

    /// <summary>Far more than any record has. Each level takes some of the stack.</summary>
    private const int MostLevels = 100;

    private int _next;
    private char _current;
    private int _levels;
    private bool _isCutOff;

    /// <summary>Null for a text that begins with neither an object nor an array.</summary>
    public static JsonData? GetJsonData(string text) => new JsonHelper(text).Read();

    /// <summary>Null also for a text that ends before its last bracket or quote is closed, as a half-written file does.</summary>
    public static JsonData? GetWhole(string text)
    {
        var reader = new JsonHelper(text);
        var result = reader.Read();
        return reader._isCutOff ? null : result;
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

    private char NextSignificantChar()
    {
        while (NextChar() == ' ') { }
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

    /// <summary>Null where there is none. Between quotes it may be anything, also empty.</summary>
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
        // The array is not closed; the brace belongs to the object around it.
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
            't' or 'f' => JsonData.Of(word.Equals("true", StringComparison.OrdinalIgnoreCase)),
            _ => JsonData.Number(word.Trim()),
        };
    }

    /// <summary>Up to the next separator, which stays for the caller when it closes something.</summary>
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

    /// <summary>A backslash before anything else stands for itself: older files were written without escapes.</summary>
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
