namespace Game;

/// <summary>Kinds of new things that a dot points at.</summary>
public enum GameNotificationType
{
    CharacterNoti = 0,
    InventoryNoti = 1,
    MissionNoti = 2,
    EventNoti = 3,
    GuardianNoti = 4,
}
