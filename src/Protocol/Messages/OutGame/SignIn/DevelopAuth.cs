namespace OutGame;

/// <summary>The sign-in of a developer: a name is enough.</summary>
[Wire(0x15260EF3)]
public partial class DevelopAuth : AuthBase
{
    /// <summary>The password for one sign-in that the account service gave out.</summary>
    public string OTP;
}
