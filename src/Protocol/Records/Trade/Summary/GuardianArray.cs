namespace DB.trade.Summary;

/// <summary>What the market offers by guardian.</summary>
[Wire]
public partial struct GuardianArray
{
    public Guardian[]? Guardians;
}
