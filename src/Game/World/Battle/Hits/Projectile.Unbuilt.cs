namespace Game;

/// <summary>A missile of an attack.</summary>
public partial class Projectile : AttackCollider;
