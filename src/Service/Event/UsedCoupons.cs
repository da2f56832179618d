namespace Service;

/// <summary>The codes that an account has used.</summary>
[Wire(0x43504E53)]
internal sealed partial class UsedCoupons : Record
{
    [Key] public AccountUid account_uid;
    public List<string> codes;
}
