namespace Game;

/// <summary>The system as the services know it.</summary>
public enum eDeviceType
{
    Android = 1,
    iOS = 2,
    Windows = 3,
}
