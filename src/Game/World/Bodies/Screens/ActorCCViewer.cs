using Engine.UI;

namespace Game;

/// <summary>Shows on a name plate what keeps its character from acting, as far as the own player cares: icon, name and time left.</summary>
public sealed partial class ActorCCViewer : UIComponent
{
    public Image imgIcon = null!;
    public Image imgGauge = null!;
    public TextGraphic txtName = null!;

    /// <summary>What is shown while it still has time left.</summary>
    private Buff? _activeBuff;
    private float _tblLifeTime;

    /// <summary>There is something to show.</summary>
    public bool actvie { get; private set; }

    /// <summary>Picks the most important state that the character is in.</summary>
    public void UpdateCC(Commander? owner)
    {
        Release();
        if (owner == null) return;
        var player = OwnPlayer.Current;
        foreach (var row in TBL.EnumCrowdControl.Info.Array_)
        {
            var state = row.Type.ConvertCrowdControlToActiveBuff();
            if (state == eActiveBuffType.None || FindBuff(owner, state) is not { } buff || !IsValidShow(player, owner, buff)) continue;
            actvie = true;
            SetInfo(buff);
            return;
        }
    }

    public void Release()
    {
        _activeBuff = null;
        actvie = false;
    }

    public void SetInfo(Buff? buff)
    {
        if (buff?.Info is not { } info) return;
        txtName.Text = info.buffName;
        if (imgIcon)
        {
            imgIcon.Sprite = info.buffIcon;
            imgIcon.Owner.SetActive(true);
        }
        imgGauge.Show(true);
        _activeBuff = buff.remainTime > 0 ? buff : null;
        _tblLifeTime = buff.remainTime;
        UpdateRemainGauge();
    }

    protected override void OnFrame() => UpdateRemainGauge();

    /// <summary>Of monsters, what the own player did to them; of players, everything.</summary>
    private static bool IsValidShow(Commander? player, Commander owner, Buff buff)
    {
        if (((QXPawn)owner).IsMonster) return player && buff.Info!.caster == player;
        return ((QXPawn)owner).IsPlayer && owner.Stat.Kind is EPlayerKind.Our or EPlayerKind.Enemy;
    }

    private static Buff? FindBuff(Commander owner, eActiveBuffType state)
    {
        foreach (var (info, buff) in owner.Battle.BuffList)
            if (info.activeBuffInfo.type == state) return buff;
        return null;
    }

    private void UpdateRemainGauge()
    {
        if (imgGauge && _activeBuff?.Info is { } info) imgGauge.FillAmount = (float)(info.endTime - NetworkDevice.Now).TotalSeconds / _tblLifeTime;
    }
}
