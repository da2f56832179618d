namespace RTC.Interface;

/// <summary>Names the classes whose static methods are commands.</summary>
public interface ITypesProvider
{
    IEnumerable<Type> GetTypes();
}
