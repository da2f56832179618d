using DB;
using Engine.Tweens;
using Engine.UI;
using TBL.WorldMap;
using UIExtension;

namespace Game;

/// <summary>A place on a map of many: a picture with its name, and signs for where the player is, where quests lead and what is locked.</summary>
public abstract partial class MapMarker : UIComponent
{
    private const int LevelText = 68200000, LevelsText = 68200001;

    [Authored] private TextGraphic _txtZoneName = null!;
    [Authored] private Button _btnEnterance = null!;

    /// <summary>What the place looks like from above.</summary>
    [Authored] private RawImage _picture = null!;
    [Authored] private SceneObject _goMyPositionEffect = null!;
    [Authored] private SceneObject _goQuestEffect = null!;

    /// <summary>The lock. It fades away once when the place has just opened.</summary>
    [Authored] private TweenAlpha _openEffect = null!;

    /// <summary>Covers a locked place and tells how to open it.</summary>
    [Authored] private Button _closedBtn = null!;
    [Authored] private SceneObject _monsterLevelInfo = null!;
    [Authored] private TextGraphic _monsterLevelText = null!;

    private readonly MonsterDanger _danger = new();

    protected static int CurrentZone => Global.GameManager.IngameSetting.IngameID;

    protected abstract void Open();

    protected override void OnCreated() => _btnEnterance.OnClick.Set(Open);

    /// <param name="zones">What belongs to the place; the first gives the picture.</param>
    protected void Show(int title, IReadOnlyList<Zone> zones)
    {
        _txtZoneName.SetText(title);
        _picture.Texture = zones is [var first, ..] ? AreaPictures.ViewOf(first) : null;
        _goMyPositionEffect.Show(zones.Any(static zone => zone.ZoneID == CurrentZone));
        _goQuestEffect.Show(RecordHost.Player.quest.Exists(quest => quest.tbl_questTask is { } task && zones.Any(zone => zone.ZoneID == task.TargetZoneID)));
        var fields = zones.Where(static zone => zone.WorldType != eWorldType.Town).ToArray();
        _monsterLevelInfo.Show(fields.Length > 0);
        if (fields.Length == 0) return;
        var (lowest, highest) = (fields.Min(static zone => zone.MonsterLevel), fields.Max(static zone => zone.MonsterLevel));
        _danger.Mark(_monsterLevelText, lowest);
        if (lowest == highest) _monsterLevelText.SetText(LevelText, lowest);
        else _monsterLevelText.SetText(LevelsText, lowest, highest);
    }

    /// <param name="tellWhy">Explains the lock.</param>
    protected void ShowLock(ContentsOpenStatus status, Action tellWhy)
    {
        _openEffect.Show(status != ContentsOpenStatus.AlreadyOpen);
        _closedBtn.Offer(status == ContentsOpenStatus.NotOpen, tellWhy);
        _openEffect.Rewind();
        _openEffect.ShowStart();
        if (status == ContentsOpenStatus.NewOpen) _openEffect.Play();
    }

    protected void ColourName(Color color) => _txtZoneName.Color = color;
}
