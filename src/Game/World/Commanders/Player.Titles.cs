using TBL.Title;

namespace Game;

// The titles that the own player bears, for as long as each is in force.
public partial class Player
{
    /// <summary>Takes over the titles from the records.</summary>
    public void OnUpdateTitle(object[] args)
    {
        ApplyTitles(isRemoved: true);
        TitleInfos.Clear();
        foreach (var record in Own.title)
            for (var i = 0; i < record.title_id.Length; i++) AddTitle(record.title_id[i], record.expire_date[i]);
        ApplyTitles(isRemoved: false);
    }

    /// <summary>Drops what has run out since the last frame.</summary>
    public void UpdateTitleExpire()
    {
        foreach (var title in TitleInfos)
        {
            if (title.expireDate >= NetworkDevice.Now) continue;
            DropExpiredTitles(NetworkDevice.Now);
            return;
        }
    }

    private void DropExpiredTitles(DateTime now)
    {
        var expired = TitleInfos.FindAll(title => title.expireDate < now);
        // This player hears the event too and then takes over what is left.
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.TitleChange);
        GameNotificationManager.RemoveTitleInfo(expired);
    }

    private void AddTitle(short id, DateTime expireDate)
    {
        if (id < 1 || !TitleTable.Map_.TryGetValue(id, out var row)) return;
        if (row.MaintainType is not (eTitleMaintainType.Period or eTitleMaintainType.Time)) TitleInfos.Add(new TitleInfo(id, DateTime.MaxValue));
        else if (NetworkDevice.Now < expireDate) TitleInfos.Add(new TitleInfo(id, expireDate));
    }

    private void ApplyTitles(bool isRemoved)
    {
        if (TitleInfos.Count > 0) Stat.SetupTitleStat(TitleInfos.ConvertAll(title => title.titleId), isRemoved);
    }
}
