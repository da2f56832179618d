namespace OutGame;

/// <summary>The sign-in with an account of the Kelvash platform.</summary>
[Wire(0xE5B4D40D)]
public partial class KelvashAuth : AuthBase
{
    public string KelvashKey;
    public ulong UserID;
    public int GameID;
    public int OEMType;
    public string FBID;
    public eKelvashBindType KelvashBindType;
}
