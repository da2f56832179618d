using CharacterSystem;

namespace Game;

/// <summary>What the tables say of an attack.</summary>
public partial class AttackInfo : Info;
