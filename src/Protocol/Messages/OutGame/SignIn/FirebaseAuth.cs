namespace OutGame;

/// <summary>The sign-in with a token of an outside service.</summary>
[Wire(0x8DFCCE0B)]
public partial class FirebaseAuth : AuthBase
{
    public string IdToken;
}
