namespace Game;

/// <summary>The layers of scene objects, by which cameras, lights and physics choose.</summary>
public enum eObjectLayer
{
    Default = 0,
    UI = 5,
    Friend = 8,
    Enemy = 9,
    FriendAttack = 10,
    EnemyAttack = 11,
    DropItem = 12,
    Mercenaries = 14,
    UIModel = 15,
    Ground = 19,
    Prop = 20,
    Guardian = 22,
    Wall = 23,
    Obstacle = 24,
}
