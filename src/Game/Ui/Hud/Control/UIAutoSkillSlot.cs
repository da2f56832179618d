using System.Numerics;
using Engine.Tweens;
using Engine.UI;

namespace Game;

/// <summary>A skill among those that the automatic fight uses one after the other: the farther away its turn, the smaller.</summary>
public partial class UIAutoSkillSlot : UIComponent
{
    /// <summary>How the places look, from the skill before to the one after the next.</summary>
    private static readonly (float Alpha, float Size)[] s_places = [(0.2f, 60), (1, 80), (1, 60), (1, 45)];

    [Authored] private Image _iconImage = null!;
    [Authored] private SceneObject _failObject = null!;
    [Authored] private SceneObject _successObject = null!;
    [Authored] private CanvasGroup group = null!;

    /// <summary>Seconds from one place to the next.</summary>
    [Authored] private float alphaDuration = 0.3f;

    public void SetSlotState(int index, bool useSmooth)
    {
        if (index < 0 || index >= s_places.Length) return;
        var (alpha, size) = s_places[index];
        if (useSmooth)
        {
            TweenAlpha.Begin(group.Owner, alphaDuration, alpha);
            uTweenRectSize.Begin(Owner, alphaDuration, Rect.SizeDelta, new Vector2(size));
        }
        else
        {
            group.Alpha = alpha;
            Rect.SizeDelta = new Vector2(size);
        }
    }

    /// <summary>A skill without a row leaves the place empty.</summary>
    public void SetData(int skillID, bool bSuccess)
    {
        var row = TBL.Skill.SkillInfo.Map_.GetValueOrDefault(skillID);
        _iconImage.Show(row is not null);
        if (row is null) group.Alpha = 0;
        else _iconImage.Sprite = Global.UIManager.GetIconSprite(row.skillIconResourcePath, true);
        _failObject.SetActive(false);
        _successObject.SetActive(false);
        Dim(!bSuccess);
    }

    /// <summary>The skill was just used, or passed over.</summary>
    public void SetEffect(bool bSuccess)
    {
        _failObject.SetActive(!bSuccess);
        _successObject.SetActive(bSuccess);
        Dim(!bSuccess);
    }

    private void Dim(bool isDim) => _iconImage.Color = isDim ? Color.White.WithAlpha(0.35f) : Color.White;
}
