using DB;
using Engine.Text;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>Whoever falls in a mine war reads how it stands, and gets up after a while by himself, or at once for pearls.</summary>
public sealed partial class UIGuildMineWarReviveScene : UIScene
{
    private const int DefeatedBy = 62000111, Fallen = 62000112, BackIn = 62000113, Price = 62000114;
    private const float Again = 2;

    /// <summary>Who it was, and when the player is back.</summary>
    [Authored] private TextGraphic[] _reviveMessage = [];
    [Authored] private Button _reviveBtn = null!;
    [Authored] private TextGraphic? _reviveCost;
    [Authored] private MineWarScorePanel _panel = null!;

    private Commander? _ownerCharacter;
    private string _attackerName = "";
    private float _autoReviveTime;
    private int _shownSeconds = -1;
    private Color? _defaultCostColor;

    /// <summary>Until somebody is set, nobody gets up.</summary>
    private bool _sendAutoRevive = true;
    private bool _sendRevive = true;

    public override void InitializeWidget()
    {
        base.InitializeWidget();
        _reviveBtn.OnClick.Set(OnClick_Revive);
    }

    /// <summary>Begins anew with each death.</summary>
    public void SetReviveWidgetInfo(Commander owner, int attackerNetworkSceneId)
    {
        _attackerName = Global.ObjectManager.FindByNID<Commander>(attackerNetworkSceneId).Live()?._peerInfo?.name ?? "";
        (_ownerCharacter, _sendAutoRevive, _sendRevive) = (owner, false, false);
        (_autoReviveTime, _shownSeconds) = (MineWarTimes.Rules.RespawnTime, -1);
        UpdateReviveMessage();
        UpdateAutoReviveMessage();
        UpdateReviveButton();
        _panel.Show();
    }

    public override void OnLateUpdate(float deltaTime)
    {
        base.OnLateUpdate(deltaTime);
        _panel.ShowTimeLeft();
        _autoReviveTime = Math.Max(_autoReviveTime - deltaTime, 0);
        UpdateAutoReviveMessage();
        if (_autoReviveTime > 0 || _sendAutoRevive) return;
        GetUp().LeaveRunning();
    }

    public void OnClick_Revive()
    {
        if (!_sendRevive) Revive().LeaveRunning();
    }

    public void UpdateReviveMessage()
    {
        if (_attackerName.Length == 0) _reviveMessage[0].SetText(Fallen);
        else _reviveMessage[0].SetText(DefeatedBy, Markup.Plain(_attackerName));
    }

    public void UpdateAutoReviveMessage()
    {
        var seconds = (int)MathF.Round(_autoReviveTime, MidpointRounding.ToEven);
        if (seconds != _shownSeconds) _reviveMessage[1].SetText(BackIn, _shownSeconds = seconds);
    }

    public void UpdateReviveButton()
    {
        if (_reviveCost == null) return;
        var price = MineWarTimes.Rules.CashRevive;
        _reviveCost.SetText(Price, price);
        var enough = _defaultCostColor ??= _reviveCost.Color;
        _reviveCost.Color = RecordHost.Player.CheckPlayerGoods(eCostType.BonusCash, price) ? enough : Palette.Debt;
    }

    /// <summary>The way to the guildhall, for who has had enough.</summary>
    public void GotoGuildAgit() => GuildManager.RequestJoinGuildAgit();

    /// <summary>Whoever is refused, or not heard, asks again a little later.</summary>
    private async Task GetUp()
    {
        _sendAutoRevive = true;
        if (_ownerCharacter.Live() is { } owner && !await owner.Battle.SendRevive(false)) (_autoReviveTime, _sendAutoRevive) = (Again, false);
    }

    /// <summary>Whoever cannot pay is told by the servers, and may try again.</summary>
    private async Task Revive()
    {
        if (_ownerCharacter.Live() is not { } owner) return;
        _sendRevive = true;
        if (!await owner.Battle.SendRevive(true)) _sendRevive = false;
    }
}
