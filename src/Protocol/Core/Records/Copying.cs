namespace ZozivuVIR;

/// <summary>Which columns a copy takes, and how.</summary>
public enum Copying
{
    All,

    /// <summary>Adds the increase columns and moves the stamps; leaves the others.</summary>
    Increase,

    /// <summary>Takes all but the increase and stamp columns.</summary>
    Plain,

    /// <summary>Takes all but sets increase and stamp columns to zero; arrays keep their length.</summary>
    Fresh,
}
