using Game;

namespace AI;

/// <summary>Rolls the dice for whom the next skill or attack of a character strikes.</summary>
public sealed class AISkillDiceTable(Commander ownerCharacter)
{
    private const float Sure = 100;

    /// <summary>Steps of the dice within one point.</summary>
    private const int Fineness = 1000;

    private readonly List<SkillTargetDiceItem> _targets = [];

    public Commander OwnerCharacter { get; } = ownerCharacter;

    /// <summary>What the character does next.</summary>
    public SkillDiceItem? SkillDiceItem { get; set; }

    public Commander? SkillTarget { get; private set; }

    public void SelectAttack() => SkillDiceItem = new SkillDiceItem();

    /// <summary>Nobody without targets, or with weights as long as nothing was chosen to strike with.</summary>
    public Commander? SelectTarget(List<Commander> targets, bool useSkillWeights)
    {
        if (!useSkillWeights) return targets.Count > 0 ? targets[0] : null;
        if (SkillDiceItem is null) return null;
        _targets.Clear();
        if (targets.Count > 0) _targets.Add(new SkillTargetDiceItem(targets[0], Sure, 0, Sure));
        var total = _targets.Count > 0 ? _targets[^1].EndExclusive : 0;
        var roll = total > 0 ? (float)Random.Shared.Next((int)(total * Fineness)) / Fineness : 0;
        SkillTarget = _targets.Find(item => item.StartInclusive <= roll && roll < item.EndExclusive)?.Target;
        return SkillTarget;
    }
}
