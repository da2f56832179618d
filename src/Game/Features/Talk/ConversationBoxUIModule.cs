/*
 * Shows the lines of one conversation group, one per tap. Init gathers the rows and shows the
 * first, OnTap moves the index on until the lines run out, and OnConfirm ends the talk at any
 * point. ShowLine draws whatever line the index points at, so the index must be within the list
 * when it is called.
 */
using Engine.UI;
using TBL.Quest;
using UIExtension;

namespace Game;

/// <summary>
/// Pages through a conversation as its rows tell it, without a script: the speaker stands out, the other one waits in the shade. Nothing
/// opens it: people talk in <see cref="UIConversationBox"/>.
/// </summary>
public sealed partial class ConversationBoxUIModule : UIWidget
{
    private const int FirstGroup = 100, Over = 0;

    public List<Conversation> NpcConversations { get; private set; } = [];

    [Authored] private TextGraphic _charNameText = null!;
    [Authored] private TextGraphic _charScriptText = null!;
    [Authored] private Image img_left_char = null!;
    [Authored] private Image img_right_char = null!;
    [Authored] private Color _focusCharImg = Color.White;
    [Authored] private Color _noFocusCharImg = new(0.2f, 0.2f, 0.2f);
    [Authored] private float _focusScale = 1.2f;
    [Authored] private float _noFocusScale = 1;

    /// <summary>
    /// Index of the line on display, not a total.
    /// </summary>
    private int _conversationsCount;
    private Action<int>? _dele;

    /// <summary>Begins a conversation; one without lines is over at once.</summary>
    public void Init(int group, Action<int>? dele)
    {
        (_dele, _conversationsCount) = (dele, 0);
        NpcConversations = [.. Conversation.Array_.Where(line => line.GroupID == group)];
        if (NpcConversations.Count > 0)
        {
            ShowLine();
            return;
        }
        OnClose(true);
        Log.Error($"ConversationTable에서 {group}와 관련된 정보를 찾을수 없습니다.");
    }

    /// <summary>
    /// With three lines, two taps show the second and third; the next one makes the index 3, which
    /// closes the box and then reports the end.
    /// </summary>
    public void OnTap()
    {
        _conversationsCount++;
        if (_conversationsCount < NpcConversations.Count)
        {
            ShowLine();
            return;
        }
        OnClose(true);
        _dele?.Invoke(Over);
    }

    /// <summary>
    /// Leaves out the lines that remain. Here the callback runs before the box closes, in OnTap
    /// after it.
    /// </summary>
    public void OnConfirm()
    {
        _dele?.Invoke(Over);
        OnClose(true);
    }

    protected override void OnStarted()
    {
        // Both faces start hidden, so ShowLine can tell who has spoken already.
        img_left_char.Show(false);
        img_right_char.Show(false);
        // Who opened it may have chosen a conversation already.
        if (NpcConversations.Count == 0) Init(FirstGroup, null);
        else ShowLine();
    }

    private void ShowLine()
    {
        var line = NpcConversations[_conversationsCount];
        var (speaker, other) = line.ImgAnchor == 0 ? (img_left_char, img_right_char) : (img_right_char, img_left_char);
        speaker.Show(true);
        Light(speaker, _focusCharImg, _focusScale);
        // A partner who has not spoken yet stays hidden instead of appearing dimmed.
        if (other.Owner.ActiveSelf) Light(other, _noFocusCharImg, _noFocusScale);
        _charNameText.Text = TextExtension.GetText(line.CharName);
        _charScriptText.Text = TextExtension.GetText(line.ScriptID);
        // A row without a picture keeps the one last shown on that side.
        if (line.CharImg.Length > 0) speaker.Sprite = Global.UIManager.GetIconSprite(line.CharImg, true);
    }

    private static void Light(Image face, Color color, float scale)
    {
        face.Color = color;
        face.Transform.LocalScale = new System.Numerics.Vector3(scale);
    }
}
