using CharacterSystem;

namespace Game;

/// <summary>A buff at work. The server says when it begins and ends; this client counts no time.</summary>
public partial class Buff : ActionTask<BuffInfo>
{
    public int stackCount = 1;

    /// <summary>Seconds to its end when it came or was refreshed.</summary>
    public float remainTime;

    /// <param name="isNew">It begins now, not before the character came into sight.</param>
    /// <param name="createFx">Whether it is seen.</param>
    public void Init(bool isNew, bool createFx)
    {
        if (Owner.Live() is not { } owner) return;
        owner.Battle.CalcBuffStatDeltaInfos(this, true);
        if (!createFx) return;
        if (isNew)
        {
            CreateBuffStartEffects();
            Global.GameManager.IngameSetting.TextEffectManager.Live()?.AddBuffText(Info.caster, owner, Info.message, Info.messageColor, Info.messageTime);
        }
        CreateBuffSustainEffects();
    }

    /// <summary>Takes all back that it did.</summary>
    public void OnDestroy()
    {
        if (Owner.Live() is { } owner)
        {
            owner.Battle.CalcBuffStatDeltaInfos(this, false);
            owner.Battle.RemoveBuffList(Info);
        }
        CreateBuffBreakEffects();
    }

    /// <summary>From now on it is seen on somebody else.</summary>
    public void UpdateBuffTarget(Commander inheritTarget)
    {
        DestroySustainEffects();
        Owner = inheritTarget;
        CreateBuffSustainEffects();
    }
}
