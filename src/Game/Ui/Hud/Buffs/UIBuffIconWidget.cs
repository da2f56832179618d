using Engine.UI;
using TBL.Buff;
using UIExtension;
using BuffRow = TBL.Buff.BuffInfo;

namespace Game;

/// <summary>Names each new buff of the own character for a moment, the newest on top.</summary>
public partial class UIBuffIconWidget : UIHUD
{
    /// <summary>Seconds; what ends sooner is not worth a look.</summary>
    private const float ShortestBuff = 0.3f;

    /// <summary>The names of what does good, and of what does harm.</summary>
    [Authored] private Color _buffColor = Color.White;
    [Authored] private Color _deBuffColor = Color.White;

    /// <summary>Seconds for which a buff is named.</summary>
    [Authored] private float _showTime = 3;

    /// <summary>Each with an icon and a name.</summary>
    [Authored] private BuffNotice[] _slots_gameobject = [];

    /// <summary>The newest first.</summary>
    private readonly List<BuffNotice> _notices = [];

    public bool IsGameStart { get; set; }

    public void OnGameStart()
    {
        IsGameStart = true;
        InitializeBuffWidget();
    }

    public void InitializeBuffWidget()
    {
        if (_notices.Count > 0) return;
        _notices.AddRange(_slots_gameobject);
        foreach (var notice in _notices) notice.Clear();
    }

    /// <summary>Takes the place of the oldest one. Of a group that acts as one, only the first is named.</summary>
    public void SetNewBuff(BuffInfo buff)
    {
        InitializeBuffWidget();
        if (_notices.Count == 0 || !BuffRow.Map_.TryGetValue(buff.TableIDX, out var row) || row.BuffInfo_UI == eBuffInfoType.AllDisable) return;
        if ((buff.endTime - NetworkDevice.Now).TotalSeconds < ShortestBuff) return;
        var group = BuffGroupInfo.Map_.GetValueOrDefault(row.GroupID);
        var actsAsOne = group is { isGroupInfoUse: true };
        if (_notices.Exists(notice => actsAsOne ? notice.GroupId == row.GroupID : notice.BuffId == row.ID)) return;

        var oldest = _notices[^1];
        _notices.RemoveAt(_notices.Count - 1);
        _notices.Insert(0, oldest);
        (oldest.GroupId, oldest.BuffId) = (group?.GroupID ?? 0, row.ID);
        SetActive(true);
        oldest.Show(
            actsAsOne ? Global.UIManager.GetIconSprite(group!.GroupIcon, true) : buff.buffIcon,
            TextExtension.GetText(actsAsOne ? group!.GroupName : row.buffNameID),
            row.BuffType is eBuffType.StatBuff or eBuffType.ActiveBuff ? _buffColor : _deBuffColor);
    }

    public override void OnUpdate(float deltaTime)
    {
        if (!IsGameStart) return;
        var isShown = false;
        foreach (var notice in _notices) isShown |= notice.GrowOlder(deltaTime, _showTime);
        IsActive = isShown;
    }

    public override void FinalizeHUD()
    {
        base.FinalizeHUD();
        IsGameStart = false;
    }
}
