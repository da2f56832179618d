using System.Runtime.CompilerServices;
using MultiGame;

namespace Game;

// What a character can still bear. The server decides it; this client only shows it.
public partial class CharacterBattle
{
    /// <summary>What <see cref="QXEventTriggerType.PlayerChangeHP"/> tells, in one array and box for all blows.</summary>
    private readonly object[] _toldHealth = [0f];
    private HealthPoint _healthPoint = 1000;
    private HealthPoint _syncedMaxHealthPoint;

    /// <summary>After every change of health.</summary>
    public event Action? OnChangeHealthPoint;

    /// <summary>Never above the maximum nor below 0.</summary>
    public HealthPoint HealthPoint
    {
        get => _healthPoint;
        set
        {
            HealthPoint health = Math.Clamp(value, 0, Math.Max(0, MaxHealthPoint));
            if (health == _healthPoint) return;
            _healthPoint = health;
            TellOwnHealth();
            OnChangeHealthPoint?.Invoke();
        }
    }

    public HealthPoint MaxHealthPoint
    {
        get => MaxHealthPointSync ? _syncedMaxHealthPoint : (int)(Stat?.CalculateMaxHP ?? 0);
        set
        {
            if (MaxHealthPointSync) _syncedMaxHealthPoint = value;
        }
    }

    /// <summary>The server tells the maximum instead of the stats.</summary>
    public bool MaxHealthPointSync { get; set; }

    public byte ShieldPoint { get; private set; }

    public byte MaxShieldPoint { get; private set; }

    /// <summary>What dodging costs.</summary>
    public float EvadePoint
    {
        get;
        set => field = Math.Clamp(value, 0, Stat?.EvadeMaxPoint ?? 0);
    }

    /// <summary>Rage.</summary>
    public float RpCurPoint
    {
        get;
        set => field = Math.Clamp(value, 0, Stat?.RpMaxPoint ?? 0);
    }

    /// <summary>The maximum may have changed.</summary>
    public void RefreshHealthPoint()
    {
        if (Stat is null) return;
        HealthPoint = _healthPoint;
        TellOwnHealth();
    }

    public void SetShieldPoint(byte point, byte max)
    {
        if ((ShieldPoint, MaxShieldPoint) == (point, max)) return;
        (ShieldPoint, MaxShieldPoint) = (point, max);
        if (_owner) Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.UpdateShield, _owner);
    }

    /// <summary>Takes over what the server said of the character as it came.</summary>
    public void InitializeBattleState()
    {
        if (_owner.Live()?._peerInfo is not { } peer) return;
        InitializeBuffInfos();
        HealthPoint = peer.HealthPoint;
        SetShieldPoint(peer.ShieldInfo?.Shield ?? 0, peer.ShieldInfo?.MaxShield ?? 0);
        RpCurPoint = peer is NetPlayer player ? player.RagePoint : 0;
    }

    private void TellOwnHealth()
    {
        if (!_owner || !_owner.IsMyPlayerCommander()) return;
        Unsafe.Unbox<float>(_toldHealth[0]) = MaxHealthPoint > 0 ? (float)_healthPoint / MaxHealthPoint : 0;
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.PlayerChangeHP, _toldHealth);
        Global.UIManager.OnChangeHP();
    }
}
