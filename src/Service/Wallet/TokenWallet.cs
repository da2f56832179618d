namespace Service;

/// <summary>
/// The tokens of a character. They lie here in place of an outside wallet, so no password is needed to reach them, and none is kept: whichever is
/// given will do.
/// </summary>
[Wire(0x57414C4C)]
internal sealed partial class TokenWallet : Record
{
    [Key] public CharacterUid owner;
    public string address;
    public int telmi;
    public int pruvo;

    /// <summary>As wallets tell it: in the smallest units, of which a token has 10^18.</summary>
    public string Balance(eTokenUIType token) => $"{this[token]}{new string('0', 18)}";

    public int this[eTokenUIType token]
    {
        get => token == eTokenUIType.PRUVO ? pruvo : telmi;
        set
        {
            if (token == eTokenUIType.PRUVO) pruvo = value;
            else telmi = value;
        }
    }
}
