namespace OutGame;

/// <summary>Whether a character is online.</summary>
public enum eOnlineState
{
    OnlineState_Offline = 0,
    OnlineState_Online = 1,
    OnlineState_Playing = 2,
}
