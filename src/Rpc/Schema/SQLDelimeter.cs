namespace ZozivuVIR;

/// <summary>What encloses the definition of a stored procedure in a script.</summary>
public static class SQLDelimeter
{
    public static string Start => "DELIMITER $$";

    public static string End => "$$";
}
