using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine.Platform;

/// <summary>Compiles methods in advance. Otherwise the first shot of a run would compile hundreds, which is a visible delay.</summary>
public static class Compiling
{
    internal const BindingFlags All = BindingFlags.DeclaredOnly | BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;

    /// <summary>Compiles all non-generic methods of the engine and the game, and the generic ones that they call with their own structs. Does not run them, so any thread may call this.</summary>
    public static void Ahead(Assembly game)
    {
        Assembly engine = typeof(Compiling).Assembly;
        MethodBase[] methods = [.. engine.GetTypes().Concat(game.GetTypes()).Where(type => !type.ContainsGenericParameters)
            .SelectMany(type => type.GetMethods(All).Concat<MethodBase>(type.GetConstructors(All)))
            .Where(method => !method.ContainsGenericParameters && method.GetMethodBody() is not null)];
        foreach (MethodBase method in methods)
            RuntimeHelpers.PrepareMethod(method.MethodHandle);

        var generics = new GenericCode(engine, game);
        foreach (MethodBase method in methods)
            generics.CompileFor(method);
    }
}
