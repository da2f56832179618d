using System.Globalization;
using DB;
using Engine.Tweens;
using Engine.UI;
using UIExtension;
using LevelRow = TBL.PlayerLevelTable.Character;

namespace Game;

/// <summary>The way to the next level along the lower edge, and what the last deeds brought.</summary>
public partial class ExpInfoWidget : UIHUD
{
    private const int Gained = 908000301;
    private const float SecondsToFill = 0.6f;

    [Authored] private Image expGauge = null!;
    [Authored] private Image[] imgExpValues = [];
    [Authored] private TextGraphic gainedText = null!;

    /// <summary>Brings the text in and out.</summary>
    [Authored] private Tweener gainedTween = null!;

    private float _ratio;
    private ExpValueType _gained;

    /// <summary>How far a character has come from its level's beginning to the next one.</summary>
    public static float RatioOf(eCharacterClassType type, int level, ExpValueType experience) =>
        Array.Find(LevelRow.Array_, row => row.ClassType == type && row.Level == level) is { } row
            ? Math.Clamp((float)(experience - row.MinExp) / (row.MaxExp - row.MinExp + 1), 0, 1)
            : 0;

    public static string PercentOf(float ratio) => ratio.ToString("0.####%", CultureInfo.InvariantCulture);

    public void OnChangeExp()
    {
        var records = RecordHost.Player;
        _ratio = RatioOf(records.class_type, records.character.level, records.exp.value);
        SetExp(PercentOf(_ratio));
    }

    /// <summary>Writes a percentage; what does not fit is cut off.</summary>
    public void SetExp(string exp)
    {
        for (var i = 0; i < imgExpValues.Length; i++)
        {
            imgExpValues[i].Owner.SetActive(i < exp.Length);
            if (i < exp.Length) imgExpValues[i].ShowSign(exp[i]);
        }
    }

    /// <summary>Tells what a deed brought. What comes while the last is still to be read is added to it.</summary>
    public void ShowGained(ExpValueType experience)
    {
        if (experience <= 0) return;
        _gained = gainedTween.Enabled ? _gained + experience : experience;
        gainedText.Text = TextExtension.GetText(Gained, _gained);
        gainedTween.Rewind();
        gainedTween.Play();
    }

    public override void OnUpdate(float deltaTime)
    {
        var shown = expGauge.FillAmount;
        // A new level begins at the left.
        if (shown != _ratio) expGauge.FillAmount = _ratio < shown ? 0 : Math.Min(_ratio, shown + deltaTime / SecondsToFill);
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        // Each digit is looked up at its first use: not amid a fight.
        for (var digit = '0'; digit <= '9'; digit++) imgExpValues[0].ShowSign(digit);
        OnChangeExp();
        expGauge.FillAmount = _ratio;
    }
}
