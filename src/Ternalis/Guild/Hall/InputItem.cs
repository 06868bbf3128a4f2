/*
 * Wraps a text field with a change callback and a check for names. Typing itself is not limited;
 * CheckInput tests the text when the caller is about to use it.
 */
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

public sealed class InputItem
{
    private readonly TextField _input;
    private int _limit;
    private Action<string>? _changed;

    public InputItem(TextField input)
    {
        _input = input;
        _input.HidesHint = true;
        BindEvent();
    }

    public string Text => _input.Text;

    /// <summary>
    /// The constructor has already called this; another call would run the callback twice for each
    /// change.
    /// </summary>
    public void BindEvent() => _input.Changed += text => _changed?.Invoke(text);

    public void LimitInputLength(int limit) => _limit = limit; // the first length that is too long; 0: no limit

    public void onChanged(Action<string> callback) => _changed = callback;

    public bool CheckInput()
    {
        // The text isn't trimmed here, so spaces at either end count towards the limit.
        if (_limit > 0 && _input.Text.Length >= _limit)
        {
            Toast.Instance.Refuse("名字过长");
            _input.Text = "";
            return false;
        }
        if (!string.IsNullOrWhiteSpace(_input.Text))
            return true;
        Toast.Instance.Refuse("工会名不能为空");
        return false;
    }
}
