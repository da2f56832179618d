using Engine.Text;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>Gives a text of a template its words when it is created. What the tables lack stays as it was drawn.</summary>
public sealed partial class UITextReadTable : Component
{
    public eUITextType _textType = eUITextType.Word;
    public int TextIndex;

    protected override void OnCreated() => RefreshText();

    public void RefreshText()
    {
        if (TextIndex < 1) return;
        var words = _textType switch
        {
            eUITextType.Message => TextExtension.GetMessageText(TextIndex),
            eUITextType.Word => TextExtension.GetText(TextIndex),
            _ => "",
        };
        TextGraphic? target = GetComponent<RichText>();
        if (words.Length > 0) (target.Live() ?? GetComponent<Label>()).SetText(words);
    }
}
