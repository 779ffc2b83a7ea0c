/*
 * Reports a replacement with both values, so listeners needn't remember the old one.
 */
namespace Orvane.Quellmark.Utils.CollectionWrappers;

public delegate void ItemReplacedEventHandler<TKey, TValue>(TKey key, TValue oldItem, TValue newItem);
