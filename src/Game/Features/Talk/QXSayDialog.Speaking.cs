using Engine.Dialogue;
using Engine.UI;

namespace Game;

// For scripts that bring speakers of their own, with names, colours and voices.
public sealed partial class QXSayDialog
{
    /// <summary>So is the player's own character called in scripts.</summary>
    private const string PlayerName = "player";

    /// <summary>A face inside of the box; without one, faces stand beside it.</summary>
    [Waiting("Faces stand beside the box.")]
    [Authored] private Image? _characterImage;

    private float? _wholeWidth;

    public Speaker? SpeakingCharacter { get; private set; }

    /// <summary>Lets somebody speak, and all others on the stage stand back.</summary>
    public void SetCharacter(Speaker? character)
    {
        if (character == null)
        {
            SpeakingCharacter = null;
            SetCharacterImage(null);
            NameText = "";
            return;
        }
        if (SpeakingCharacter != character)
            foreach (var stage in Scenes.FindComponents<SpeakerStage>()) stage.LetSpeak(character);
        SpeakingCharacter = character;
        var name = character.Title.Length > 0 ? character.Title : character.Name;
        SetCharacterName(name == PlayerName ? Engine.Text.Markup.Plain(DB.RecordHost.Player.name) : name, character.TitleColor);
    }

    public void SetCharacterName(string name, Color color)
    {
        NameText = name;
        _nameLabel.Color = color;
    }

    /// <summary>Shows a face beside the text, which makes room for it.</summary>
    public void SetCharacterImage(Sprite? face)
    {
        if (_characterImage == null) return;
        _characterImage.Sprite = face;
        _characterImage.Show(face != null);
        if (_writer.Text.Live()?.Transform is not Rect text || _characterImage.Transform is not Rect image) return;
        _wholeWidth ??= text.SizeDelta.X;
        var width = _wholeWidth.Value - (face == null ? 0 : image.Size.X);
        // The side away from the face stays where it is.
        var moved = (text.SizeDelta.X - width) * (image.Position.X < text.Position.X ? 1 - text.Pivot.X : -text.Pivot.X);
        text.SizeDelta = text.SizeDelta with { X = width };
        text.AnchoredPosition += new System.Numerics.Vector2(moved, 0);
    }
}
