using System.Reflection;

namespace Orvane.Quellmark.Utils;

/// <summary>Members of an object's type, including private ones. Members of base types come first.</summary>
public static class ReflectionExtensions
{
    private const BindingFlags Any = BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;
    private const BindingFlags Own = Any | BindingFlags.DeclaredOnly;

    public static IEnumerable<FieldInfo> GetAllFields(this object? target, Func<FieldInfo, bool> predicate) =>
        TypesOf(target).SelectMany(type => type.GetFields(Own)).Where(predicate);

    public static IEnumerable<PropertyInfo> GetAllProperties(this object? target, Func<PropertyInfo, bool> predicate) =>
        TypesOf(target).SelectMany(type => type.GetProperties(Own)).Where(predicate);

    public static IEnumerable<MethodInfo> GetAllMethodsIncludedParent(this object? target, Func<MethodInfo, bool> predicate) =>
        TypesOf(target).SelectMany(type => type.GetMethods(Own)).Where(predicate);

    /// <summary>Returns the methods that the type itself lists, without private ones of its base types.</summary>
    public static IEnumerable<MethodInfo>? GetAllMethods(this object? target, Func<MethodInfo, bool> predicate) =>
        target?.GetType().GetMethods(Any).Where(predicate);

    public static FieldInfo? GetField(this object? target, string name) => target.GetAllFields(field => field.Name == name).FirstOrDefault();

    public static PropertyInfo? GetProperty(this object? target, string name) => target.GetAllProperties(property => property.Name == name).FirstOrDefault();

    public static MethodInfo? GetMethod(this object target, string name) => target.GetAllMethods(method => method.Name == name)!.FirstOrDefault();

    public static Type? GetListElementType(this Type type) => type.IsGenericType ? type.GetGenericElementType() : type.GetElementType();

    public static bool IsList(this Type type) => type.IsConstructedGenericType && type.GetGenericTypeDefinition() == typeof(List<>);

    public static Type GetGenericElementType(this Type type) => type.GetGenericArguments()[0];

    private static IEnumerable<Type> TypesOf(object? target)
    {
        var types = new Stack<Type>();
        for (Type? type = target?.GetType(); type is not null; type = type.BaseType)
            types.Push(type);
        return types;
    }
}
