/*
 * Offers a row of emoticons in one rich text and sends the one that is clicked. Every sprite is
 * wrapped in a link that bears its own number, so OnPointerClick can turn the link it hits
 * straight into the sprite tag to send, and then closes the sheet.
 */
using System.Globalization;
using Engine.Text;
using Engine.UI;

namespace Game;

/// <summary>Small faces to send.</summary>
public sealed partial class UIEmoticonPopup : ChatSheet, IPointerClick
{
    [Authored] private RichText linkEmoticons = null!;
    [Authored] private Button linkCloseEmoticonButton = null!;
    [Authored] private int emojiMax = 16;
    [Authored] private int emojiStartIndex = 1584;
    private Action<string, bool>? _onSendMessage;

    /// <param name="onSend">Gets the line, and that its tag is ours.</param>
    public void OpenEmoticonPopup(Action<string, bool> onSend)
    {
        _onSendMessage = onSend;
        linkCloseEmoticonButton.OnClick.Set(Close);
        // The text is built at the first opening and kept for later ones.
        if (linkEmoticons.Text.Length == 0)
        {
            // With the values set here the numbers run from 1584 to 1599, unless others are
            // authored.
            linkEmoticons.Text = string.Concat(Enumerable.Range(emojiStartIndex, emojiMax)
                .Select(static number => string.Create(CultureInfo.InvariantCulture, $"<link={number}><sprite={number}></link>")));
        }
        Show();
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        // A click beside the faces hits no link; nothing is sent and the sheet stays open.
        if (linkEmoticons.FindLink(pointer.Position, pointer.PressCamera) is not { } number) return;
        _onSendMessage?.Invoke($"<sprite={number}>", true);
        Close();
    }
}
