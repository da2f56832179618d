/*
 * Fills one step of the style ladder from its table row and the player's style level and points.
 * SetData first settles on one State, and the lines, the dimming, the shine and the gift's
 * highlight all follow from it. ShowGift reads the stored state rather than taking it as an
 * argument, so it has to run after the state is set.
 */
using DB;
using Engine.UI;
using TBL.Costume;
using TBL.RewardTable;
using UIExtension;

namespace Game;

/// <summary>A step of the ladder of styles, as high as its group lies.</summary>
public sealed partial class UIDictionaryCostumeSlot : UIComponent
{
    /// <summary>What shows each state, in the order of <see cref="State"/>.</summary>
    [Authored] private SceneObject[] slotLines = [];
    [Authored] private SceneObject _dimmedObj = null!;

    /// <summary>Shines on the next step when the points suffice for it.</summary>
    [Authored] private SceneObject _acquirableEffect = null!;
    [Authored] private Image styleIcon = null!;
    [Authored] private TextGraphic styleName = null!;
    [Authored] private TextGraphic _points = null!;
    [Authored] private RewardItemSlot rewardItemSlot = null!;
    [Authored] private Button slotButton = null!;

    /// <summary>The height of the slot for each group.</summary>
    [Authored] private float[] positionArray = [];
    private StyleLevelInfo _styleLevelInfo = null!;
    private State _state;

    public enum State
    {
        NotAcquirable = 0,
        Acquirable = 1,
        Acquired = 2,
    }

    public void SetData(StyleLevelInfo styleLevelInfo_, int styleLevel_, int stylePoint_, Action<StyleLevelInfo> action)
    {
        _styleLevelInfo = styleLevelInfo_;
        slotButton.OnClick.Set(() => action(_styleLevelInfo));
        // The level is asked before the points, so a step once taken stays Acquired whatever the
        // points are. For a step of level 3 with MinExp 500, level 3 gives Acquired, level 2 with
        // 500 points Acquirable, and level 2 with 499 NotAcquirable.
        _state = styleLevel_ >= styleLevelInfo_.StyleLevel ? State.Acquired : stylePoint_ >= styleLevelInfo_.MinExp ? State.Acquirable : State.NotAcquirable;
        for (var i = 0; i < slotLines.Length; i++) slotLines[i].Show(i == (int)_state);
        _dimmedObj.Show(_state == State.NotAcquirable);
        // Points may suffice for several steps at once, but only the one right above the current
        // level shines: at level 2 with points for 3 and 4, that is step 3.
        _acquirableEffect.Show(_state == State.Acquirable && styleLevelInfo_.StyleLevel == styleLevel_ + 1);
        styleIcon.ShowSprite(Global.UIManager.GetIconSpriteAtlas("AT_OutGame_Common", styleLevelInfo_.IconPath, pooling: true));
        if (StyleRules.TitleOf(styleLevelInfo_) is { } title) styleName.SetText(title.Title);
        _points.Text = $"{styleLevelInfo_.MinExp:n0}";
        ShowGift(StyleRules.GiftOf(styleLevelInfo_, RecordHost.Player.class_type));
        // Groups count from 1 and the array from 0; with three heights, group 5 takes the last and
        // group 0 the first. An empty array is left out because Clamp throws when its upper bound
        // is below its lower one.
        if (positionArray.Length > 0)
            Rect.AnchoredPosition = Rect.AnchoredPosition with { Y = positionArray[Math.Clamp(styleLevelInfo_.StyleGroup - 1, 0, positionArray.Length - 1)] };
    }

    private void ShowGift(RewardPart gift)
    {
        rewardItemSlot.Show(gift.Count > 0);
        if (gift.Count > 0) rewardItemSlot.Show(gift);
        rewardItemSlot.SetActivehighlightEffect(_state == State.Acquirable);
    }
}
