/*
 * One reusable box with two looks: Ask shows a question with two answers, Tell a message with one
 * button. Both store their callbacks and texts first and then call Show. The buttons are wired
 * once and read the callback fields at the moment of the click, so each new question only has to
 * replace the fields.
 */
using Diorama;
using Diorama.Motion;
using Diorama.Ui;

namespace Brevonet;

internal sealed class ConfirmUI : BaseItem
{
    private const float OpenTime = 0.5f;

    private UiNode _frame = null!;
    private Label _content = null!;
    private Button? _true;
    private Button? _false;
    private Button? _reconnect;
    private Action? _onTrue;
    private Action? _onFalse;
    private Action? _onReconnect;

    public ConfirmUI()
    {
        SetVisible(false);
        InstantiateNoNewItem(StoryLayer.AddQuestion());
    }

    public override void InitializeComponent()
    {
        _frame = Get("Frame");
        _content = Get<Label>("content");
        _true = sceneObject.Named<Button>("btnTrue");
        _false = sceneObject.Named<Button>("btnFalse");
        _reconnect = sceneObject.Named<Button>("btnReconnect");
    }

    public override void OnInitialized()
    {
        Wire(_true, () => Answer(_onTrue), "未完成订单界面的确认按钮未找到");
        Wire(_false, () => Answer(_onFalse), "未完成订单界面的取消按钮未找到");
        Wire(_reconnect, () => Answer(_onReconnect), "未完成订单界面的重连按钮未找到");
    }

    public void Ask(string content, string trueText, Action? onTrue, string falseText, Action? onFalse)
    {
        (_onTrue, _onFalse) = (onTrue, onFalse);
        // The buttons may be null if the layout lacks them; OnInitialized has logged that, and the
        // text is then skipped.
        _true?.Text = trueText;
        _false?.Text = falseText;
        Show(content, isQuestion: true);
    }

    public void Tell(string content, string buttonText, Action? onClick)
    {
        _onReconnect = onClick;
        _reconnect?.Text = buttonText;
        Show(content, isQuestion: false);
    }

    public void Hide()
    {
        // Dropping the callbacks keeps a later click from running the action of a closed question.
        // Answer isn't affected, because it received its action as an argument.
        _onTrue = _onFalse = _onReconnect = null;
        SetVisible(false);
    }

    private static void Wire(Button? button, Action answer, string missing)
    {
        if (button is null)
            CLog.Error(missing);
        else
            button.Clicked += answer;
    }

    private void Show(string content, bool isQuestion)
    {
        sceneObject.State("Kind")!.Page = isQuestion ? "question" : "message";
        // Some of the framework's texts begin with blanks, once used to centre them.
        _content.Text = content.Trim();
        // Must be checked before SetVisible(true). Only a hidden box grows from zero; a question
        // that replaces an open one changes in place.
        if (!IsVisible)
            _frame.Scale(0, OpenTime).From().With(Ease.OutBack).On(TimeKind.Real);
        SetVisible(true);
    }

    // Hides the box first, because the action may ask the next question.
    private void Answer(Action? action)
    {
        Hide();
        action?.Invoke();
    }
}
