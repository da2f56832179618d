namespace Game;

/// <summary>What a character hits with, by the name under which attacks find it.</summary>
public sealed record BareHandAttackColliderInfo(string keyName, AttackCollider attackCollider);
