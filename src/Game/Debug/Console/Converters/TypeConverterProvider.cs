/*
 * Keeps one converter per type in a dictionary keyed by the converter's own Type. The constructor
 * fills it with the built-in ones; later changes go through Add for new types and Replace for
 * known ones. Neither throws when used for the wrong case: the dictionary stays as it was and the
 * console gets a warning.
 */
using RTC.Base;
using RTC.Converter;
using RTC.Core.Extension;
using RTC.Interface;

namespace RTC.Core;

/// <summary>Knows numbers, flags, characters and strings, and arrays of the most common ones.</summary>
public sealed class TypeConverterProvider : ITypeConverterProvider
{
    private const string Title = "Type Converter";

    private readonly RTConsole _console;
    private readonly Dictionary<Type, ITypeConverter> _convertersDictionary = [];

    public TypeConverterProvider(RTConsole console)
    {
        _console = console;
        // Each of these is registered twice, for itself and as the element of an array: int and
        // int[], for example. The rare ones get no array.
        ITypeConverter[] common =
            [new ByteConverter(), new IntConverter(), new FloatConverter(), new DoubleConverter(), new CharConverter(), new StringConverter()];
        ITypeConverter[] rare =
        [
            new SByteConverter(), new BoolConverter(), new UShortConverter(), new ShortConverter(), new UIntConverter(), new ULongConverter(),
            new LongConverter(), new DecimalConverter(),
        ];
        foreach (var converter in common.Concat(common.Select(element => new ArrayConverter(element))).Concat(rare))
            _convertersDictionary[converter.Type] = converter;
    }

    /// <summary>
    /// Matches the exact type only; null means that none is registered.
    /// </summary>
    public ITypeConverter? Get(Type type) => _convertersDictionary.GetValueOrDefault(type);

    public void Add(ITypeConverter converter)
    {
        // TryAdd leaves an existing converter in place, so only a refused one reaches the warning.
        if (_convertersDictionary.TryAdd(converter.Type, converter)) return;
        _console.LogInternal(LogTypes.Warning, Title,
            $"There is already a converter for the type {converter.Type.FullName}. Use the replace method to replace the default one.");
    }

    public void Replace(ITypeConverter converter)
    {
        if (_convertersDictionary.ContainsKey(converter.Type)) _convertersDictionary[converter.Type] = converter;
        else _console.LogInternal(LogTypes.Warning, Title, $"Cannot replace an innexistent type converter. Type {converter.Type.FullName}.");
    }
}
