namespace RTC.Interface;

/// <summary>One converter for each type that commands can take.</summary>
public interface ITypeConverterProvider
{
    ITypeConverter? Get(Type type);

    /// <summary>Only for a type that has none.</summary>
    void Add(ITypeConverter converter);

    /// <summary>Only for a type that has one.</summary>
    void Replace(ITypeConverter converter);
}
