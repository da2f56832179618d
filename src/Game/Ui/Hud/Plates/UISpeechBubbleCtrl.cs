using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>A speech bubble, as large as what it says; a voice message shows a sign in place of words.</summary>
public partial class UISpeechBubbleCtrl : Component
{
    [Authored] private float _maxImageWidth = 300;
    [Authored] private float _maxImageHeight = 200;
    [Authored] private TextGraphic _textMeshPro = null!;
    [Authored] private Image voiceImage = null!;
    [Authored] private float _textMargin = 30;
    [Authored] private float _imageMargin = 10;
    [Authored] private Transform? _tip;

    private CanvasGroup? _group;

    /// <summary>From the upper edge of what stands below to the bubble's own.</summary>
    internal Vector2 Size => Bubble.Size + Vector2.UnitY * Bubble.AnchoredPosition.Y;

    private Rect Bubble => (Rect)Transform;

    /// <summary>Moves the bubble aside while its tip stays above the speaker, and lets it show so much.</summary>
    internal void Place(float aside, float alpha)
    {
        if (Bubble.AnchoredPosition.X != aside)
        {
            Bubble.AnchoredPosition = Bubble.AnchoredPosition with { X = aside };
            if (_tip) _tip.LocalPosition = _tip.LocalPosition with { X = -aside };
        }
        if ((_group = _group.Live() ?? GetComponent<CanvasGroup>()) != null) _group.Alpha = alpha;
    }

    public void setText(string? text)
    {
        var isVoice = string.IsNullOrEmpty(text);
        voiceImage.Show(isVoice);
        _textMeshPro.Show(!isVoice);
        if (!isVoice && _textMeshPro) FitText(text!, _textMeshPro);
        else if (voiceImage) Bubble.SetSize(voiceImage.Rect.Size + new Vector2(_imageMargin));
    }

    private void FitText(string text, TextGraphic label)
    {
        label.Text = text;
        var size = label.Measure(text, _maxImageWidth - _textMargin);
        size.Y = MathF.Min(size.Y, _maxImageHeight - _textMargin);
        label.Rect.SetSize(size);
        Bubble.SetSize(size + new Vector2(_textMargin));
    }
}
