using System.Globalization;
using DB.game;
using Engine.UI;
using TBL.ItemOptionOpen;
using UIExtension;

namespace Game;

/// <summary>The experience in a piece and what the chosen material would add, with a mark for each line that it opens.</summary>
public sealed partial class UIItemOptionExpSimulator : UIComponent
{
    private const int FullText = 700640, ExperienceText = 700777;

    [Authored] private TextGraphic txtExp = null!;
    [Authored] private Image imgGauge = null!;
    [Authored] private Image imgPreviewGauge = null!;

    /// <summary>Its first child is copied for each line.</summary>
    [Authored] private Transform _marks = null!;

    /// <summary>Seconds in which the preview reaches what was added.</summary>
    [Authored] private float duration = 0.4f;

    private OpenExpInfo? _row;
    private float _begin;
    private float _shown;
    private float _target;
    private float _elapsed;
    private int _most;

    /// <summary>More would be lost.</summary>
    public bool IsOverExp => _row is null || _target >= _most;

    public void InitExp(t_equip_item equipItem)
    {
        _row = equipItem.tblOpenExpInfo;
        _most = _row?.GetMaxExp() ?? 0;
        _begin = _shown = _target = equipItem.accumulatedExp;
        _elapsed = duration;
        imgGauge.FillAmount = Share;
        PlaceMarks();
        Draw();
    }

    public void Clear()
    {
        _row = null;
        (_shown, _target, _most) = (0, 0, 0);
        imgGauge.FillAmount = imgPreviewGauge.FillAmount = 0;
        txtExp.Text = "";
        new PooledRows<UIItemOptionOpenPoint>(_marks).Dispose();
    }

    /// <param name="addExp">Less than 0 for material that is taken away again.</param>
    public void AddExp(int addExp)
    {
        _begin = _shown;
        _target += addExp;
        _elapsed = 0;
    }

    protected override void OnFrame()
    {
        if (_row is null || _shown == _target) return;
        _elapsed += Clock.Delta;
        _shown = _elapsed >= duration ? _target : MathF.Truncate(_begin + (_target - _begin) * (_elapsed / duration));
        Draw();
    }

    private float Share => _most > 0 ? _shown / _most : 0;

    private void Draw()
    {
        imgPreviewGauge.FillAmount = Share;
        if (_shown >= _most) txtExp.SetText(FullText);
        else txtExp.SetText(ExperienceText, Math.Clamp(Share * 100, 0, 100).ToString("0.##", CultureInfo.InvariantCulture), (int)_shown, _most);
        for (var i = 0; i < _marks.ChildCount; i++) _marks.GetChild(i).GetComponent<UIItemOptionOpenPoint>()!.UpdateOn(Share);
    }

    private void PlaceMarks()
    {
        using var marks = new PooledRows<UIItemOptionOpenPoint>(_marks);
        var sum = 0f;
        foreach (var need in _row?.OpenNeedEXP ?? [])
        {
            sum += need;
            marks.Next().Place(sum / _most);
        }
    }
}
